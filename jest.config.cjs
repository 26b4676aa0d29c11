module.exports = {
  preset: 'jest-expo',
  setupFiles: ['./jest.setup.ts'],
  testMatch: ['<rootDir>/{App,web,service,tools}/**/*.test.{ts,tsx}'],
}
