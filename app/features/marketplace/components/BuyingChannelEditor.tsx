/*
 * Draws the card for one shop in the product form: a heading with a delete button, a dropdown for
 * the shop and a field for its address. It keeps no state: the values and both warnings come from
 * the row, and each action goes back to the parent through a callback, which has to supply a new
 * row before the card changes.
 */
import { StyleSheet, View } from 'react-native';

import { IconButton } from '@/components/buttons/IconButton';
import { CustomDropdown } from '@/components/fields/CustomDropdown';
import { CustomTextInput } from '@/components/fields/CustomTextInput';
import { Field } from '@/components/fields/Field';
import { Card } from '@/components/layout/Card';
import { CardTitle } from '@/components/text/CardTitle';
import { Colors, Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import type { ChannelRow } from '../channel-rows';
import type { BuyingChannel } from '../types';

interface Props {
  /** Starts at 1. */
  channelNumber: number;
  row: ChannelRow;
  channels: BuyingChannel[];
  /**
   * Gets an object built from just the id and the name of the chosen entry, whatever else the
   * dropdown's data holds.
   */
  onChoose: (channel: BuyingChannel) => void;
  onType: (url: string) => void;
  onRemove: () => void;
}

export function BuyingChannelEditor({ channelNumber, row, channels, ...props }: Props) {
  const { channel, url, isRepeated, isUrlWrong } = row;
  const t = useTexts();
  // The number makes the title differ from card to card. The delete button repeats it in its
  // label, so that a screen reader can tell the buttons apart.
  const title = t('marketplace.add_edit_product.buying_channel', { number: channelNumber });
  const name = t('marketplace.add_edit_product.channel_name');
  const address = t('marketplace.add_edit_product.channel_url');
  // While the shop is a repeat, the address field is disabled, so the user has to choose another
  // shop or remove the card first.
  return (
    <Card style={styles.card}>
      <View style={styles.heading}>
        <CardTitle>{title}</CardTitle>
        <IconButton
          label={`${t('general.delete')} ${title}`}
          icon={Images.icons.general.ic_trash}
          color={Colors.ERROR_RED_COLOR}
          onPress={props.onRemove}
        />
      </View>
      <Field
        label={name}
        required
        error={isRepeated && t('marketplace.add_edit_product.existing_channel_error')}
      >
        <CustomDropdown
          data={channels}
          value={channel?.name}
          placeholderText={name}
          onValueChange={({ id, name: chosen }) => props.onChoose({ id, name: chosen })}
        />
      </Field>
      <Field
        label={address}
        required
        error={isUrlWrong && t('marketplace.add_edit_product.invalid_url')}
      >
        <CustomTextInput
          value={url}
          onChangeText={props.onType}
          placeholder={address}
          hasError={isUrlWrong}
          disabled={isRepeated}
          keyboardType="url"
          autoCapitalize="none"
          autoCorrect={false}
        />
      </Field>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 16 },
  heading: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
});
