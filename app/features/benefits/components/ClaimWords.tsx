import { StyleSheet } from 'react-native';

import { StyledText } from '@/components/text/StyledText';
import { Title } from '@/components/text/Typography';
import { Colors } from '@/core/theme';

interface Props {
  title?: string;
  /** With amounts between the tags of bold text. */
  text?: string;
  isError?: boolean;
}

/** What an alert about claims says. */
export const ClaimWords = ({ title, text, isError }: Props) => (
  <>
    {!!title && (
      <Title weight="bold" align="center" style={isError ? styles.error : styles.title}>
        {title}
      </Title>
    )}
    {!!text && (
      <StyledText align="center" style={styles.text}>
        {text}
      </StyledText>
    )}
  </>
);

const styles = StyleSheet.create({
  title: { color: Colors.PRIMARY_COLOR },
  error: { color: Colors.TEXT_ERROR_RED_COLOR },
  text: { color: Colors.TEXT_ASH },
});
