import { View } from 'react-native';

import { Card } from '@/components/layout/Card';
import { SkeletonLoader } from '@/components/loading/SkeletonLoader';

/** Is as high as the card of a person with a photo. */
export const ProfilePlaceholder = () => (
  <SkeletonLoader>
    <Card>
      <View style={{ width: 60, height: 60 }} />
    </Card>
  </SkeletonLoader>
);
