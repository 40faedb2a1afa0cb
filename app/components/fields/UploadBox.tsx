import { useContext } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';

import { failureAlert } from '@/core/backend/failure-alerts';
import { Colors, Images } from '@/core/theme';
import { useTexts } from '@/i18n';
import { files } from '@/platform/files';

import { Button } from '../buttons/Button';
import { IconButton } from '../buttons/IconButton';
import { Tappable } from '../buttons/Tappable';
import { Picture } from '../pictures/Picture';
import type { PictureSource } from '../pictures/picture-source';
import { Caption, Text } from '../text/Typography';
import { FieldLabel } from './Field';

export interface UploadBoxProps {
  /** What may be given, as long as nothing is there: "JPG or PNG, at most 10MB". */
  text: string;
  /** Names it where several stand side by side; else the field around it does. */
  label?: string;
  /** Stands on the photo: "Cover". */
  band?: string;
  /** The photo that was given. */
  picture?: PictureSource;
  /** The name of a file that is no photo. */
  fileName?: string;
  /** Where the app has that file, if it is a PDF: a tap on its name opens it. */
  pdf?: string;
  /** Chooses a file: see `useFilePicker`. */
  onPress: () => void;
  /** Takes the file out again. Left out where it has to stay. */
  onRemove?: () => void;
  /** Stands below the photo in place of a bin on it: "Remove Image". */
  removeText?: string;
  /** Width to height of a photo: 1 for tiles that stand side by side. */
  shape?: number;
  disabled?: boolean;
  /** That of what is tapped: the empty box, or what takes the file out. */
  testID?: string;
}

/** Takes a photo or a document, and shows it. */
export function UploadBox({
  text,
  picture,
  fileName,
  pdf,
  onPress,
  onRemove,
  removeText,
  ...props
}: UploadBoxProps) {
  const { shape = 1.6, disabled, band, testID } = props;
  const t = useTexts();
  const fieldLabel = useContext(FieldLabel);
  const { label = fieldLabel } = props;
  const hasWords = !!picture && !!removeText;
  const remove =
    onRemove &&
    !disabled &&
    (hasWords ? (
      <Button plain danger testID={testID} onPress={onRemove}>
        {removeText}
      </Button>
    ) : (
      <IconButton
        label={[t('general.remove'), label, fileName].filter(Boolean).join(' ')}
        icon={Images.icons.general.ic_trash}
        color={Colors.ERROR_RED_COLOR}
        onPress={onRemove}
        testID={testID}
      />
    ));
  if (picture)
    return (
      <>
        <View style={[styles.box, { aspectRatio: shape }]}>
          <Picture
            source={picture}
            label={label}
            fit="cover"
            placeholder={Images.place_holders.general.image}
          />
          {!!band && (
            <Text weight="bold" align="center" style={styles.band}>
              {band}
            </Text>
          )}
          {!hasWords && <View style={styles.corner}>{remove}</View>}
        </View>
        {hasWords && remove}
      </>
    );
  if (fileName)
    return (
      <View style={[styles.box, styles.file, disabled && styles.disabled]}>
        {pdf ? (
          <PdfName path={pdf}>{fileName}</PdfName>
        ) : (
          <>
            <Image source={Images.icons.general.ic_folder} style={styles.icon} />
            <FileName>{fileName}</FileName>
          </>
        )}
        {remove}
      </View>
    );
  return (
    <Tappable
      aria-label={[label, text].filter(Boolean).join(', ')}
      testID={testID}
      disabled={disabled}
      onPress={() => onPress()}
      style={[
        styles.box,
        styles.empty, // Beside photos it is as high as they are.
        props.shape !== undefined && { aspectRatio: shape },
        disabled && styles.disabled,
      ]}
    >
      <Image source={Images.icons.general.ic_plus_circle} style={styles.icon} />
      <Text align="center" color={Colors.TEXT_ASH}>
        {text}
      </Text>
    </Tappable>
  );
}

const FileName = ({ children, color }: { children: string; color?: string }) => (
  <Caption numberOfLines={1} ellipsizeMode="middle" color={color} style={styles.name}>
    {children}
  </Caption>
);

function PdfName({ path, children }: { path: string; children: string }) {
  const dispatch = useDispatch();
  const open = async () => {
    const { problem } = await files.openPdf(path);
    if (problem) dispatch(failureAlert('generic'));
  };
  return (
    <Tappable onPress={open} style={styles.pdf}>
      <Image source={Images.icons.file_types.pdf} style={styles.kind} />
      <FileName color={Colors.PRIMARY_COLOR}>{children}</FileName>
    </Tappable>
  );
}

const styles = StyleSheet.create({
  box: {
    overflow: 'hidden',
    borderRadius: 16,
    borderWidth: 1,
    borderColor: Colors.CUSTOM_TEXT_INPUT_BORDER,
    backgroundColor: Colors.BACKGROUND_TEXT_INPUT,
  },
  empty: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    minHeight: 110,
    padding: 12,
    borderStyle: 'dashed',
  },
  disabled: { backgroundColor: Colors.BACKGROUND_DISABLED_COLOR },
  icon: { width: 24, height: 24, resizeMode: 'contain', tintColor: Colors.PRIMARY_COLOR },
  file: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 52,
    paddingLeft: 16,
    paddingRight: 8,
  },
  pdf: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 50 },
  kind: { width: 24, height: 24, resizeMode: 'contain' },
  name: { flex: 1 },
  band: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    paddingVertical: 4,
    color: Colors.TEXT_WHITE_COLOR,
    backgroundColor: Colors.PRIMARY_COLOR,
  },
  corner: {
    position: 'absolute',
    right: 8,
    bottom: 8,
    borderRadius: 10,
    backgroundColor: Colors.BACKGROUND_WHITE_COLOR,
  },
});
