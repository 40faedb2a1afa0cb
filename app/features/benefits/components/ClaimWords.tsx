import { StyledText } from '@/components/text/StyledText';
import { Title } from '@/components/text/Typography';
import { Colors } from '@/core/theme';

interface Props {
  title?: string;
  /** May hold amounts between the tags of bold text. */
  text?: string;
  isError?: boolean;
}

/** What an alert about claims says. */
export const ClaimWords = ({ title, text, isError }: Props) => (
  <>
    {!!title && (
      <Title
        weight="bold"
        align="center"
        color={isError ? Colors.TEXT_ERROR_RED_COLOR : Colors.PRIMARY_COLOR}
      >
        {title}
      </Title>
    )}
    {!!text && (
      <StyledText align="center" color={Colors.TEXT_ASH}>
        {text}
      </StyledText>
    )}
  </>
);
