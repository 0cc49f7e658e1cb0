export * from './floatingBar'
export * from './screens'
