/*
 * Saves a document on an iPhone against a mocked file system, where a map from paths to texts
 * plays the disk. A download writes the reply into the map and a move copies it to its target, so
 * the test sees which content the document ends with.
 */
import { downloads } from './index';

const mockReplies: Record<string, string> = {
  'https://api.test/good': '%PDF-1.7',
  'https://api.test/refused': '{"status":404,"message":"Not found"}',
};
/**
 * An older document under the same name, which only a good reply may replace.
 */
const mockFiles = new Map([['documents/Cuti.pdf', 'the older one']]);

jest.mock('react-native-permissions', () => ({}));
jest.mock('react-native-blob-util', () => ({}));
jest.mock('expo-file-system', () => ({
  Paths: { cache: 'cache', document: 'documents' },
  File: function (...place: string[]) {
    const path = place.join('/');
    return {
      uri: path,
      size: 36,
      text: async () => mockFiles.get(path),
      move: async ({ uri }: { uri: string }) => void mockFiles.set(uri, mockFiles.get(path)!),
    };
  },
  DownloadTask: function (address: string, { uri }: { uri: string }) {
    // The download itself succeeds for the refusal, too: its JSON lands in the file, and only the
    // content tells it from a PDF.
    return { downloadAsync: async () => void mockFiles.set(uri, mockReplies[address]) };
  },
}));

test.each([
  ['refused', { problem: 'unavailable' }, 'the older one'],
  ['good', { value: undefined }, '%PDF-1.7'],
])('on an iPhone a %s document ends with %p', async (address, outcome, kept) => {
  expect(await downloads.save(`https://api.test/${address}`, 'Cuti.pdf')).toEqual(outcome);
  expect(mockFiles.get('documents/Cuti.pdf')).toBe(kept);
});
