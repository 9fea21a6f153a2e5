import { windDirectionToRotationDegrees } from '@libs/common/geo/windDirections';
import { FontAwesome, MaterialIcon } from '@libs/ui/icons';

/** Points where the wind blows to. */
export const WindArrow = ({ from, size }: { from: number | null | undefined; size: number }) => {
  const turn = windDirectionToRotationDegrees(from);
  return turn === null ? (
    <FontAwesome name="wind" size={size} color="#839E96" />
  ) : (
    <MaterialIcon
      name="navigation"
      size={size}
      color="#839E96"
      style={{ transform: [{ rotate: `${turn}deg` }] }}
    />
  );
};
