import { Button } from '@/components/Button';
import { Images } from '@/core/theme';

import { Specimen, Specimens, State } from './Specimen';

export default function Buttons() {
  return (
    <Specimens>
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
          <Button danger>Cancel booking</Button>
        </State>
        <State title="label and picture">
          <Button buttonImage={Images.icons.register.ic_camera}>Take Photo</Button>
        </State>
      </Specimen>
    </Specimens>
  );
}
