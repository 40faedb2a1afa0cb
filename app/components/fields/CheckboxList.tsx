import { Choices, OTHER, type Choice, type ChoicesProps } from './Choices';
import { TickBox } from './TickBox';

interface Item extends Choice {
  isSelected?: boolean;
}

interface Props extends ChoicesProps<Item> {
  /** The indexes of the ticked items, which the owner keeps; -2 for "Other". */
  initialSelections?: number[];
  isOtherSelected?: boolean;
}

/** Any number of choices. Reports every tap: the owner adds the index to its own, or takes it out. */
export function CheckboxList({ initialSelections = [], isOtherSelected, ...props }: Props) {
  const isChosen = (index: number) =>
    initialSelections.includes(index) ||
    !!(index === OTHER ? isOtherSelected : props.data[index].isSelected);
  return (
    <Choices
      {...props}
      role="checkbox"
      isChosen={isChosen}
      mark={(isTicked) => <TickBox isTicked={isTicked} />}
      testIDOf={(index) => `CHECK_BOX_BUTTON_${index}`}
      otherTestID="CHECK_BOX_BUTTON_INPUT"
    />
  );
}
