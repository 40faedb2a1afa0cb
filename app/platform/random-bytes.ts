/** Bytes that nobody can guess. */
export { getRandomBytes as randomBytes } from 'expo-crypto';
