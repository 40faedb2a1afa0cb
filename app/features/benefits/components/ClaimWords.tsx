import { StyledText } from '@/components/text/StyledText';
import { Title } from '@/components/text/Typography';
import { Colors } from '@/core/theme';

interface Props {
  title?: string;
  /** May contain amounts in <b> tags. */
  text?: string;
  isError?: boolean;
}

/** The text of an alert about claims. */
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
