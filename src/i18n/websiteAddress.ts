const origin = process.env.EXPO_PUBLIC_WEBSITE_ORIGIN || 'https://tavik.example'

/** As people read it, without its scheme. */
export const websiteAddress = origin.replace(/^https?:\/\/|\/+$/g, '')
