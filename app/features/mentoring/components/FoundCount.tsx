import { Subtitle } from '@/components/text/Typography';

/** The number of results that have been loaded so far. */
export const FoundCount = ({ rows }: { rows: unknown[] }) => (
  <Subtitle role="heading" weight="bold">
    {`Found ${rows.length} result`}
  </Subtitle>
);
