import { type NodeSpec, type Picture, Sprite } from "../../engine";
import { putInFront } from "../kit/places/inFront";
import { hasWall } from "../kit/places/place";
import { spotsOf } from "./groundShadows";

/** Tells the rooms into which a scene changes later what stands in front of them: all that is drawn after them. */
export function tellLaterPlaces(things: readonly NodeSpec[], after: readonly NodeSpec[] = []): void {
	things.forEach((one, i) => {
		const over = [...things.slice(i + 1), ...after];
		const sprite = one.components?.find(({ type }) => type === Sprite);
		const look = sprite?.settings.picture as Picture | undefined;
		if (look && hasWall(look))
			putInFront(look, { things: spotsOf(over).map((spot) => ({ ...spot, comesLater: false })) });
		else if (!one.x && !one.y && one.children) tellLaterPlaces(one.children, over);
	});
}
