import type { Component, Node } from "../../../engine";
import { SDKManager } from "../platform/SDKManager";

/** Seconds until the first place is offered, and from one to the next. */
const [FIRST, NEXT] = [0.3, 0.1];

/** Offers a host places for its own adverts: beside these buttons of a screen, each so far away. */
export function offerAdvertPlaces(
	screen: Component,
	placement: string,
	...places: readonly (readonly [button: Node | null, distance?: number])[]
): void {
	for (const [i, [button, distance]] of places.entries())
		screen.after(FIRST + i * NEXT, () =>
			SDKManager.getInstance().openHuaweiNativeAd(button, placement, distance),
		);
}
