import { ComingLater } from '@/app/ComingLater';

export function AddOrEditChild(_: Record<string, unknown>) {
  return <ComingLater />;
}
