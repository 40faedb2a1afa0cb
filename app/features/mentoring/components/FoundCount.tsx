import { Subtitle } from '@/components/text/Typography';

/** How many results have been loaded so far, in the same words everywhere. */
export const FoundCount = ({ rows }: { rows: unknown[] }) => (
  <Subtitle role="heading" weight="bold">
    {`Found ${rows.length} result`}
  </Subtitle>
);
