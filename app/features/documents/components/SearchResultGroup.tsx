/*
 * Shows the files that a search found in one folder as a card. The head names the folder and links
 * to it, and each file below links to its own screen. All the data comes from `group`, and nothing
 * is loaded or stored here.
 */
import { Image, StyleSheet, View } from 'react-native';

import { Tappable } from '@/components/buttons/Tappable';
import { Card } from '@/components/layout/Card';
import { Chevron } from '@/components/pictures/Chevron';
import { Caption, Text } from '@/components/text/Typography';
import { Colors } from '@/core/theme';
import { useTexts } from '@/i18n';

import { getIcon } from '../file-kinds';
import { navigateToFile, navigateToFolder } from '../routes';
import type { SearchGroup } from '../types';

/** The search results from one folder. */
export function SearchResultGroup({ group }: { group: SearchGroup }) {
  const t = useTexts();
  // A group may come without files. The empty default keeps `map` working, and the card then has
  // only its head.
  const { folderId, name, fileData = [] } = group;
  // The link reads the same on every card, so its label adds the folder's name to tell the cards
  // apart. A missing name becomes an empty string there, or "undefined" would be read out. Files
  // are keyed by id, which has to be unique within the group.
  return (
    <Card style={styles.card}>
      <View style={styles.head}>
        <Caption weight="bold" style={styles.folder}>
          {name}
        </Caption>
        <Tappable
          aria-label={`${t('search_documents.go_to_folder')}: ${name ?? ''}`}
          onPress={() => navigateToFolder({ folderId, folderName: name })}
          style={styles.link}
        >
          <Text weight="bold" color={Colors.PRIMARY_COLOR}>
            {t('search_documents.go_to_folder')}
          </Text>
          <Chevron to="right" size={12} />
        </Tappable>
      </View>
      {fileData.map((file) => (
        <Tappable
          key={file.id}
          onPress={() => navigateToFile({ fileId: file.id })}
          style={styles.file}
        >
          <Image source={getIcon(file.type)} style={styles.icon} />
          <Caption numberOfLines={2} style={styles.name}>
            {file.name}
          </Caption>
        </Tappable>
      ))}
    </Card>
  );
}

/**
 * The folder's name takes the free width of the head, which pushes the link to the right edge.
 * Each file draws its line at the top, so the first one is also set apart from the head.
 */
const styles = StyleSheet.create({
  card: { paddingVertical: 8 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  folder: { flex: 1, color: Colors.PRIMARY_COLOR },
  link: { flexDirection: 'row', alignItems: 'center', gap: 4, minHeight: 44 },
  file: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 52,
    borderTopWidth: 1,
    borderTopColor: Colors.LIGHT_LINE_DISABLED_COLOR,
  },
  icon: { width: 28, height: 28, resizeMode: 'contain' },
  // File names often have no spaces, and would otherwise overflow the card.
  name: { flex: 1, minWidth: 0 },
});
