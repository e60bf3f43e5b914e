import { type Component, engine } from "../../../../engine";
import type { NativeAdvert } from "../AdapterBase";

/** Where a build that draws banners itself keeps the node for them, with a component of that name. */
const PLACE = "Canvas/nativeBanner";
const CONTROLLER = "NativeBannerCtrl";

type Controller = Component & { init?(advert: NativeAdvert): void };

/** Whether the scene can draw a banner. */
export function hasNativeBanner(): boolean {
	return engine.scene.find(PLACE) !== null;
}

export function showNativeBanner(advert: NativeAdvert): void {
	const node = engine.scene.find(PLACE);
	if (!node) return;
	node.active = true;
	(node.get(CONTROLLER) as Controller | null)?.init?.(advert);
}

/** Hides it or, when told so, takes it away for good. */
export function hideNativeBanner(forGood = false): void {
	const node = engine.scene.find(PLACE);
	if (forGood) node?.destroy();
	else if (node) node.active = false;
}
