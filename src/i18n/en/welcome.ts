export const welcome = {
  title: 'Welcome, {{name}}',
  subtitle: "Let's understand what you like",
  guestName: 'Friend',
}
