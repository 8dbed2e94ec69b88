import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { useTrackPage } from '@/analytics';

interface PageVisitProps {
  page: string;
}

/** Records a page's view when it is first in sight: it may have been drawn before, to be there at once. */
export function PageVisit({ page }: PageVisitProps) {
  const isFocused = useIsFocused();
  const [wasSeen, setWasSeen] = useState(isFocused);
  if (isFocused && !wasSeen) setWasSeen(true);
  return wasSeen ? <View page={page} /> : null;
}

function View({ page }: PageVisitProps) {
  useTrackPage(page);
  return null;
}
