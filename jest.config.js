process.env.TZ = 'UTC';

const modules = [
  '(jest-)?react-native',
  '@react-native(-community)?',
  'expo(nent)?',
  '@expo(nent)?/.*',
  '@expo-google-fonts/.*',
  '@gorhom/.*',
  '@noble/.*',
  '@react-navigation/.*',
  '@sbaiahmed1/.*',
  '@shopify/flash-list',
  'lucide-react-native',
  'htmlparser2|domhandler|domutils|dom-serializer|domelementtype|entities',
  'react-redux|redux-persist|immer|@reduxjs/toolkit',
];

module.exports = {
  preset: 'jest-expo',
  resolver: 'react-native-worklets/jest/resolver.js',
  testMatch: ['<rootDir>/app/**/*.test.ts?(x)', '<rootDir>/sandbox/**/*.test.ts'],
  moduleNameMapper: {
    // The phone's capabilities are replaced by their browser twins.
    '^#/platform/(.*)$': ['<rootDir>/app/platform/$1.web', '<rootDir>/app/platform/$1'],
    '^#/(.*)$': '<rootDir>/app/$1',
  },
  transformIgnorePatterns: [`/node_modules/(?!(.pnpm|${modules.join('|')}))`],
  setupFiles: ['<rootDir>/tests/setup.ts'],
};
