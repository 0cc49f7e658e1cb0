/** Phones' editor follows the user's text size by itself. */
export const useNoteTextScale = () => 1
