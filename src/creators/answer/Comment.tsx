import { Typography } from '@/components/MD';

/** What one of the two has written. */
export const Comment = ({ label, children }: { label: string; children: string }) => (
  <Typography highlightType="box" highlightStyle={{ paddingTop: 1.5, paddingBottom: 1.5 }}>
    <Typography variant="h7">{label}</Typography>
    {`\n${children}`}
  </Typography>
);
