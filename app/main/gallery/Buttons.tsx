/*
 * Draws the app's buttons, headers and text styles side by side, so that their variants can be
 * compared by eye. Each `Specimen` groups one kind of component, and each `State` inside it names
 * a variant and shows it with the props that produce it. The components are the real ones from the
 * app, so a change to them shows here without further work. Nothing is read from the store here,
 * and pressing has no effect beyond the components themselves.
 */
import { Button, ButtonRow } from '@/components/buttons/Button';
import { ContactButtons } from '@/components/buttons/ContactButtons';
import { FilterButton } from '@/components/filter/FilterButton';
import { NavigationHeader } from '@/components/layout/NavigationHeader';
import {
  Caption,
  Display,
  Heading,
  KivoDisplay,
  Link,
  SecondaryText,
  SubHeading,
  Subtitle,
  Text,
  Title,
  TopHeading,
} from '@/components/text/Typography';
import { Images } from '@/core/theme';

import { Specimen, Specimens, State } from './Specimen';

const { icons } = Images;
/**
 * Fills the handlers of the filter, contact and header buttons, so that they can be pressed here
 * without leading anywhere.
 */
const nothing = () => undefined;

/**
 * The samples also try out tight spots: two long Indonesian labels share one `ButtonRow`, and a
 * long header title has to leave room for a button beside it. The header shows a cross instead of
 * the arrow when `isBackIcon` is false, and takes up to two buttons, each with its own text,
 * picture and handler. The text styles run from the largest to the smallest and stand in their
 * `Specimen` directly, without a `State`, since each names itself. Their sizes, such as 50 or 11,
 * are plain words in the samples: if a size changes in `Typography`, the label here has to be
 * changed by hand.
 */
export default function Buttons() {
  return (
    <Specimens>
      <Specimen title="Filter">
        <State title="no filter">
          <FilterButton onPress={nothing} />
        </State>
        <State title="a filter is on">
          <FilterButton isActive onPress={nothing} />
        </State>
      </Specimen>
      <Specimen title="Button">
        <State title="filled: the one primary">
          <Button filled>Submit</Button>
        </State>
        <State title="outlined: secondary">
          <Button>Reset</Button>
        </State>
        <State title="disabled">
          <Button filled disabled>
            Submit
          </Button>
        </State>
        <State title="destructive">
          <Button filled danger>
            Delete
          </Button>
        </State>
        <State title="cancel">
          <Button danger>Cancel booking</Button>
        </State>
        <State title="plain: the least of three">
          <Button plain>Skip</Button>
        </State>
        <State title="picture and label">
          <Button buttonImage={icons.register.ic_camera}>Take Photo</Button>
        </State>
        <State title="label and picture">
          <Button invertOrder buttonImage={icons.register.ic_camera}>
            Take Photo
          </Button>
        </State>
        <State title="small round">
          <Button filledRound buttonImage={icons.general.ic_plus}>
            Add
          </Button>
        </State>
        <State title="ways to reach somebody">
          <ContactButtons name="Dimas" onWhatsApp={nothing} onCall={nothing} onMail={nothing} />
        </State>
        <State title="two equal ones, long labels">
          <ButtonRow>
            <Button>Kembali ke Daftar Reservasi</Button>
            <Button filled>Konfirmasi Kehadiran</Button>
          </ButtonRow>
        </State>
      </Specimen>
      <Specimen title="Header">
        <State title="arrow">
          <NavigationHeader title="Make a Booking" />
        </State>
        <State title="cross, one button, long title">
          <NavigationHeader
            title="Ringkasan Reservasi Kerja dari Kantor"
            isBackIcon={false}
            rightButtonText="Calendar"
            rightButtonImage={icons.reservation.ic_calendar_check}
            onPressRightButton={nothing}
          />
        </State>
        <State title="two buttons">
          <NavigationHeader
            title="Marketplace"
            rightButtonText="Wishlist"
            rightButtonImage={icons.marketPlace.heart}
            onPressRightButton={nothing}
            rightSecondaryButtonText="Seller"
            rightSecondaryButtonImage={icons.marketPlace.profile}
            onPressRightSecondaryButton={nothing}
          />
        </State>
        <State title="on the ground of the screen">
          <NavigationHeader
            title="Password"
            noDefaultBackground
            rightButtonText="Save"
            onPressRightButton={nothing}
          />
        </State>
      </Specimen>
      <Specimen title="Type">
        <KivoDisplay weight="bold">Kivo 50</KivoDisplay>
        <TopHeading weight="bold">Top 42</TopHeading>
        <Display weight="bold">Display 30</Display>
        <Heading weight="bold">Heading 24</Heading>
        <SubHeading weight="bold">SubHeading 20</SubHeading>
        <Title weight="bold">Title 18</Title>
        <Subtitle weight="bold">Subtitle 16</Subtitle>
        <Caption>Caption 14, the reading size</Caption>
        <Text>Text 12, labels and details</Text>
        <Link>Link 12</Link>
        <SecondaryText>SecondaryText 11, badges</SecondaryText>
      </Specimen>
    </Specimens>
  );
}
