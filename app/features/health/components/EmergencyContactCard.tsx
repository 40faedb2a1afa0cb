/*
 * Shows the emergency phone numbers as buttons and, if there is one, a link to further
 * information. Both kinds of press go through `openURL`, the numbers with a `tel:` address that
 * hands the call to the phone. The component keeps no state and draws just what its props contain.
 */
import { StyleSheet, View } from 'react-native';

import { Button } from '@/components/buttons/Button';
import { Tappable } from '@/components/buttons/Tappable';
import { Card } from '@/components/layout/Card';
import { Picture } from '@/components/pictures/Picture';
import { Caption } from '@/components/text/Typography';
import { openURL } from '@/core/navigation/open-address';
import { Colors, Images } from '@/core/theme';
import { useTexts } from '@/i18n';

interface Props {
  /**
   * The numbers must differ from one another, because each also serves as the React key of its
   * button. An empty list leaves the row without buttons.
   */
  contactNumbers: string[];
  /**
   * Both undefined and an empty string hide the link with its caption. The `!!` turns the string
   * into a boolean, as React Native raises an error for a bare string rendered outside a text
   * element.
   */
  covidInfoUrl?: string;
}

export function EmergencyContactCard({ contactNumbers, covidInfoUrl }: Props) {
  const t = useTexts();
  return (
    <Card testID="EMERGENCY_SITUATION_HELP_NUMBERS" style={styles.card}>
      <View style={styles.heading}>
        <View style={styles.picture}>
          <Picture source={Images.illustration.health_dashboard.contact} />
        </View>
        <Caption weight="bold" style={styles.text}>
          {t('health_dashboard.help.text_1')}
        </Caption>
      </View>
      <View style={styles.numbers}>
        {contactNumbers.map((number) => (
          <Button
            key={number}
            buttonImage={Images.icons.health_icons.phone}
            style={styles.number}
            onPress={() => openURL(`tel://${number}`)}
          >
            {number}
          </Button>
        ))}
      </View>
      {!!covidInfoUrl && (
        <View>
          <Caption>{t('health_dashboard.help.link')}</Caption>
          <Tappable role="link" onPress={() => openURL(covidInfoUrl)} style={styles.link}>
            <Caption style={styles.address}>{covidInfoUrl}</Caption>
          </Tappable>
        </View>
      )}
    </Card>
  );
}

/**
 * The number buttons wrap onto further rows, and `flexGrow` lets those in a row share the space
 * that is left. The link is 44 high at least, to be easy to tap although its text is small.
 */
const styles = StyleSheet.create({
  card: { gap: 12 },
  heading: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  picture: { width: 100, height: 60 },
  text: { flex: 1 },
  numbers: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  number: { flexGrow: 1, paddingHorizontal: 12 },
  link: { minHeight: 44, justifyContent: 'center' },
  address: { color: Colors.PRIMARY_COLOR, textDecorationLine: 'underline' },
});
