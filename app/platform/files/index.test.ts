/*
 * Checks how pictures and documents are picked on both phones, with the native libraries mocked.
 * Some mocked questions stay open for good, so the iPhone tests race the answer against a short
 * timer: a hang then shows as 'nothing' instead of running into the test's time limit. The Android
 * test checks how the document gets into the cache.
 */
import { getDocumentAsync } from 'expo-document-picker';
import { Platform } from 'react-native';
import BlobUtil from 'react-native-blob-util';
import ImagePicker from 'react-native-image-crop-picker';

import { files } from './index';

const mockWrite = jest.fn();

jest.mock('expo-document-picker', () => ({
  getDocumentAsync: jest.fn(async () => ({
    assets: [
      { uri: 'content://cloud/7', name: 'Nota no. 7.pdf', mimeType: 'application/pdf', size: 5 },
    ],
  })),
}));
jest.mock('expo-file-system', () => ({
  Paths: { cache: 'file:///cache' },
  // Files share one `write`, so its calls show what was written to any of them.
  File: function (...place: string[]) {
    return { uri: place.join('/'), write: mockWrite };
  },
}));
jest.mock('react-native-blob-util', () => ({ fs: { cp: jest.fn() } }));
// As on an iPhone, where some questions are never answered.
jest.mock('react-native-image-crop-picker', () => ({
  // A camera call that crops as well gets no answer here. A result needs the plain photo first and
  // `openCropper` after it, which is then cancelled.
  openCamera: async ({ cropping = false }) =>
    cropping ? new Promise(() => undefined) : { path: '/tmp/new photo.jpg' },
  openCropper: jest.fn(async () => Promise.reject(new Error('cancelled'))),
  // Asked for temporary files, the picker hangs. Otherwise it hands out the data itself, with
  // `null` for a photo out of reach.
  openPicker: async ({ writeTempFile = true }) =>
    writeTempFile
      ? new Promise(() => undefined)
      : [
          { path: null, data: null, mime: 'image/jpeg', size: 0 },
          { path: null, data: 'cGhvdG8=', mime: 'image/jpeg', size: 5 },
        ],
}));

const silence = () => new Promise((resolve) => setTimeout(resolve, 100, 'nothing'));

test('an iPhone answers when the user does not cut the new photo', async () => {
  const answer = files.picture('camera', { crop: true, quality: 0.4 });
  expect(await Promise.race([answer, silence()])).toEqual({ problem: 'unavailable' });
  // The camera's plain path has to reach the cropper as an address, in which the blank of "new
  // photo.jpg" is %20.
  expect(ImagePicker.openCropper).toHaveBeenCalledWith(
    expect.objectContaining({ path: 'file:///tmp/new%20photo.jpg', compressImageQuality: 0.4 }),
  );
});

test('an iPhone gives the photos that it has when another one is out of reach', async () => {
  const path = expect.stringMatching(/^file:\/\/\/cache\/.+\.jpg$/);
  expect(await Promise.race([files.pictures(3), silence()])).toEqual({
    value: [{ path, name: expect.any(String), mime: 'image/jpeg', size: 5 }],
  });
  // Only the photo with data is written; the one without is left out of the answer above as well.
  expect(mockWrite.mock.calls).toEqual([['cGhvdG8=', { encoding: 'base64' }]]);
});

test("Android's picker does not fetch the document itself, for which the app would stand still", async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  const { value } = await files.document();
  expect(getDocumentAsync).toHaveBeenCalledWith(
    expect.objectContaining({ copyToCacheDirectory: false }),
  );
  expect(value).toMatchObject({
    path: expect.stringMatching(/^file:\/\/\/cache\/[\d-]+\.pdf$/),
    name: 'Nota no. 7.pdf',
  });
  // The copy has to go to the very path that the caller gets.
  expect(BlobUtil.fs.cp).toHaveBeenCalledWith('content://cloud/7', value?.path);
});
