/*
 * Edits the list of shops in the product form. The parent owns the rows, and each change goes up
 * as a function from the old rows to the new ones, built from the helpers in channel-rows. The
 * selectable shops are loaded here and shared by the cards.
 */
import { useDispatch } from 'react-redux';

import { Button } from '@/components/buttons/Button';
import { Revealed } from '@/components/fields/Revealed';
import { CardTitle } from '@/components/text/CardTitle';
import { Caption } from '@/components/text/Typography';
import { useList } from '@/core/loading/loaded';
import { showCustomAlert } from '@/core/overlay-actions';
import { Images } from '@/core/theme';
import { useTexts } from '@/i18n';

import { requestMarketplaceChannels } from '../actions';
import { chooseChannel, editRow, isFilled, removeRow, type ChannelRow } from '../channel-rows';
import { BuyingChannelEditor } from './BuyingChannelEditor';

interface Props {
  rows: ChannelRow[];
  /**
   * Takes a function rather than a finished list, so a change is applied to the rows of that
   * moment and not to those of the last render.
   */
  onChange: (change: (rows: ChannelRow[]) => ChannelRow[]) => void;
}

/** The other shops that sell the product. */
export function BuyingChannelsEditor({ rows, onChange }: Props) {
  const t = useTexts();
  const dispatch = useDispatch();
  const channels = useList(requestMarketplaceChannels);
  // Undefined for an empty list, which leaves the add button enabled. Otherwise the last row must
  // have a shop, an address and no repeat before another can be added.
  const last = rows.at(-1);

  // If the shops failed to load, adding a row also tries again, because its dropdown would have
  // nothing to offer.
  const add = () => {
    if (channels.progress === 'failed') channels.onReload();
    onChange((before) => [...before, { url: '' }]);
  };
  // A row with neither shop nor address goes at once, as nothing is lost. Any other row goes only
  // after the user confirms.
  const remove = (at: number) => {
    const removeNow = () => onChange((before) => removeRow(before, at));
    if (!rows[at].channel && !rows[at].url) return removeNow();
    dispatch(
      showCustomAlert({
        type: 'MARKETPLACE_POPUP',
        icon: Images.icons.status.ic_warning,
        body: t('marketplace.add_edit_product.request_to_remove_buying_channel'),
        primaryButtonTitle: t('general.yes'),
        secondaryButtonTitle: t('general.no'),
        deleteButton: true,
        onPressPrimaryButton: removeNow,
      }),
    );
  };

  // Rows have no id, so their position is the key. When the first of three goes, keys 0 and 1
  // remain and show the former second and third row.
  return (
    <>
      <CardTitle>{t('marketplace.add_edit_product.buying_channel_list')}</CardTitle>
      <Caption>{t('marketplace.add_edit_product.buying_channel_list_description')}</Caption>
      {rows.map((row, at) => (
        <Revealed key={at}>
          <BuyingChannelEditor
            channelNumber={at + 1}
            row={row}
            channels={channels.rows ?? []}
            onChoose={(channel) => onChange((before) => chooseChannel(before, at, channel))}
            onType={(url) => onChange((before) => editRow(before, at, { url, isUrlWrong: false }))}
            onRemove={() => remove(at)}
          />
        </Revealed>
      ))}
      <Button disabled={!!last && !isFilled(last)} onPress={add}>
        {t('marketplace.add_edit_product.add_buying_channel')}
      </Button>
    </>
  );
}
