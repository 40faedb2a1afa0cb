/*
 * Shows one file: its picture, its facts and a button that downloads it. The record is loaded by
 * the id in the route, and the page is drawn from it once Loaded hands it over. The download runs
 * in a saga; this screen only dispatches the action and watches the progress kept under the same
 * file id, which disables the button while it runs.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';

import { Button } from '@/components/buttons/Button';
import { BottomBar } from '@/components/layout/BottomBar';
import { Card } from '@/components/layout/Card';
import { Screen } from '@/components/layout/Screen';
import { ScrollPage } from '@/components/layout/ScrollPage';
import { Loaded } from '@/components/loading/Loaded';
import { Picture } from '@/components/pictures/Picture';
import { shownDay } from '@/components/text/dates';
import { Facts } from '@/components/text/Facts';
import { useScreenTag } from '@/core/analytics';
import { addThousandSeparators, formatBytes } from '@/core/format';
import { useRecord } from '@/core/loading/loaded';
import { useProgress } from '@/core/loading/progress';
import type { ScreenProps } from '@/core/navigation/navigation';
import { useTexts } from '@/i18n';

import { downloadFiles, getFile } from '../actions';
import { previewOf } from '../api';
import { getDownloadFileName } from '../download-name';
import { getImageFile, hasPreview } from '../file-kinds';

export default function FileContainer({ route }: ScreenProps<'FileContainer'>) {
  const { fileId } = route.params;
  const t = useTexts();
  const dispatch = useDispatch();
  // Without a record there is no name yet, hence the ?. in the title.
  const loaded = useRecord(getFile, { fileId });
  // The toast disappears long before a large file has been downloaded.
  const isComing = useProgress(downloadFiles, fileId) === 'running';
  useScreenTag('Documents Single File View');
  return (
    <Screen name={loaded.value?.name}>
      <Loaded shape="page" {...loaded}>
        {(file) => {
          const { name, type, size, downloadCount, createdTime } = file;
          // The saga uses fileIds as the key of the download, so it must stay the id passed to
          // useProgress above; otherwise the button would not be disabled.
          const download = () =>
            dispatch(downloadFiles({ fileIds: fileId, contentName: getDownloadFileName(file) }));
          // A preview is requested only for JPEG and PNG types: image/png gets previewOf(fileId)
          // with the picture of its kind as placeholder, while application/pdf gets the picture of
          // its kind for both. An empty name reads N/A, and a missing creation time is passed on
          // without formatting.
          return (
            <>
              <ScrollPage>
                <Card style={styles.card}>
                  <View style={styles.picture}>
                    <Picture
                      source={hasPreview(type) ? previewOf(fileId) : getImageFile(type)}
                      placeholder={getImageFile(type)}
                      fit="cover"
                    />
                  </View>
                  <Facts
                    lines={[
                      [{ label: t('documents.file.name'), value: name || 'N/A' }],
                      [{ label: t('documents.file.size'), value: formatBytes(size) }],
                      [
                        {
                          label: t('documents.file.download_count'),
                          value: addThousandSeparators(downloadCount),
                        },
                      ],
                      [
                        {
                          label: t('documents.file.created_on'),
                          value: createdTime && shownDay(createdTime),
                        },
                      ],
                    ]}
                  />
                </Card>
              </ScrollPage>
              <BottomBar>
                <Button filled disabled={isComing} onPress={download}>
                  {t('documents.file.download')}
                </Button>
              </BottomBar>
            </>
          );
        }}
      </Loaded>
    </Screen>
  );
}

/**
 * overflow clips the picture to the rounded corners of its frame.
 */
const styles = StyleSheet.create({
  card: { gap: 12 },
  picture: { height: 200, overflow: 'hidden', borderRadius: 16 },
});
