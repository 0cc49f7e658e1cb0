// Import this before any repository: the build settings are read when their module loads.
// Service repositories then run too, answered by the mock world through the same client.
process.env.EXPO_PUBLIC_DATA_SOURCE = 'mock'
process.env.EXPO_PUBLIC_API_URLS = 'https://service.test/graphql'
