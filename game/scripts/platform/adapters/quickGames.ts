import type { BannerPlan } from "../shared/Banner";
import type { VideoPolicy } from "../shared/RewardedVideo";

/** What the quick games of vivo, OPPO and Meizu share: their videos … */
export const QUICK_VIDEO = {
	earned: [true, null],
	lines: { loaded: "video onLoad", failed: "video onError", closed: "video onClose" },
} satisfies Partial<VideoPolicy>;

/** … and their banners, which come only with the second request when the host has none. */
export const QUICK_BANNER = {
	tellsAtOnce: true,
	isShownLater: true,
	measuresMargins: true,
	renewsOnlyItself: true,
	lines: {
		loaded: "banner onLoad",
		failed: "banner onError",
		resized: "banner onResize",
		missing: "bannerId为空，不执行banner",
	},
} satisfies Partial<BannerPlan>;

/** Asks for a banner until there is one; without a unit there never will be. */
export const untilThere = (unit: string) => ({ after: 2000, times: unit ? Number.POSITIVE_INFINITY : 0 });

/** What vivo and OPPO say of their native adverts. */
export const NATIVE_LINES = { loaded: "native onLoad", failed: "natve onError" };
