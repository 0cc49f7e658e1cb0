type LanguageOption = {code: string; native: string; english: string}

const ENGLISH: LanguageOption = {code: 'en', native: 'English', english: 'English'}

/** In the order in which users see them. */
export const LANGUAGES: readonly LanguageOption[] = [
  ENGLISH,
  {code: 'ja', native: '日本語', english: 'Japanese'},
  {code: 'ko', native: '한국어', english: 'Korean'},
  {code: 'es', native: 'Español', english: 'Spanish'},
  {code: 'pt', native: 'Português', english: 'Portuguese'},
  {code: 'fr', native: 'Français', english: 'French'},
  {code: 'de', native: 'Deutsch', english: 'German'},
  {code: 'it', native: 'Italiano', english: 'Italian'},
  {code: 'nl', native: 'Nederlands', english: 'Dutch'},
  {code: 'vi', native: 'Tiếng Việt', english: 'Vietnamese'},
  {code: 'zh', native: '中文', english: 'Chinese'},
]

/** Also finds "pt-BR". What the app doesn't speak counts as English, as its texts do. */
export function languageOf(code: string | undefined): LanguageOption {
  const [language] = code?.split('-') ?? []
  return LANGUAGES.find(option => option.code === language) ?? ENGLISH
}
