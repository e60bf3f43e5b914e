import { clock, engine } from "../../../../engine";
import type { BannerOptions } from "../AdapterBase";
import type { BannerAdvert, HostStyle, Size, SystemInfo } from "../hosts/common";
import { PlatformNotify } from "../PlatformNotify";
import { attempt, succeeds } from "./attempt";
import { designUnits, hostStyle, screenOf } from "./hostStyle";

/** Milliseconds that a banner takes to settle into a new width. */
const RESTYLE_TIME = 2000;
/** Milliseconds until a banner that the player closed has a successor. */
const RENEW_TIME = 1000;
/** A banner that is out of place by less stays there: moving it makes some hosts resize it again. */
const TOLERANCE = 5;

/** What a banner's style says of its size. */
type Style = BannerAdvert["style"];

/** One host's banner. */
export interface BannerPlan {
	/** The advert unit; without one no banner is ever asked for. */
	unit: string;
	host: { getSystemInfoSync(): SystemInfo };
	make(unit: string, style: HostStyle): BannerAdvert;
	/** The part of the view's width that it takes, until a request wants another. */
	share?: number;
	/** Or its width for good. Both in design units. */
	width?: number;
	height?: number;
	/** Its size, from its style and what the host last reported; without this its style tells. */
	sizeOf?(style: Style, reported?: Size): Size;
	/** It is placed by that size, but the height that is told is its style's. */
	tellsStyle?: boolean;
	/** The game keeps the size in its style up to date. */
	writesSize?: boolean;
	/** Whether the height is told as soon as the host is asked to show it, or only when it has come. */
	tellsAtOnce?: boolean;
	/** Whether the height is told, too, when the host first reports it. */
	tellsFirstSize?: boolean;
	/** What becomes of one that the host refuses to show. */
	refused?: "dropped" | "renewed";
	/** A request for which it has to be made first is made again after so many milliseconds, so many times. */
	again?: { after: number; times: number };
	/** Only then is the new one shown. */
	isShownLater?: boolean;
	/** It is out of place when its two margins differ by the tolerance; then its whole place is set anew. */
	measuresMargins?: boolean;
	/** Removing it makes another one only if one was there. */
	renewsOnlyItself?: boolean;
	/** What the console says of it. */
	lines?: Partial<typeof LINES>;
}

/** The hosts' ways to tell a banner's size. */
export const sizes = {
	/** It really takes another size than its style asks for. */
	real: ({ width, height, realWidth = width, realHeight = height }: Style) => ({
		width: realWidth,
		height: realHeight,
	}),
	/** Until the host has reported it, none is known. */
	reported: (_style: Style, reported: Size = { width: 0, height: 0 }) => reported,
} as const;

/** What the console says, unless a host's plan says otherwise; nothing where the text is empty. */
const LINES = {
	loaded: "banner 广告加载成功",
	failed: "banner 加载失败",
	resized: "",
	missing: "",
	shown: "",
	refused: "",
};

/** A banner at the bottom of the screen, in the middle. */
export class Banner {
	private advert: BannerAdvert | undefined;
	private share: number | undefined;
	/** In the host's units, as the host has last reported it, be it of an earlier banner. */
	private size: Size | undefined;
	private isWanted = false;
	private isAside = false;
	private forgetShowing = () => {};

	constructor(private readonly plan: BannerPlan) {
		this.share = plan.share;
	}

	private get lines(): typeof LINES {
		return { ...LINES, ...this.plan.lines };
	}

	get isThere(): boolean {
		return this.advert !== undefined;
	}

	/** Has the advert made, so that it can be shown at once. */
	prepare(): void {
		const { plan } = this;
		if (this.advert) return;
		const { loaded, failed, resized, missing } = this.lines;
		if (!plan.unit) {
			if (missing) console.info(missing);
			return;
		}
		this.advert = attempt("a banner", () => {
			const advert = plan.make(plan.unit, this.style());
			const hear = (size?: Size) => {
				if (resized) console.info(resized, size, advert.style);
				if (advert === this.advert) this.resized(advert, size);
			};
			advert.onResize?.(hear);
			advert.onSize?.(hear);
			advert.onLoad?.(() => console.info(loaded));
			advert.onError?.((error) => console.info(failed, error));
			advert.onClose?.(() => this.closedByPlayer());
			return advert;
		});
	}

	show(options?: BannerOptions | null, times = this.plan.again?.times ?? 0): void {
		const { again, isShownLater } = this.plan;
		const isNew = !this.advert;
		const comesAgain = isNew && again && times > 0;
		this.prepare();
		this.isWanted = true;
		this.forgetShowing();
		if (comesAgain) this.forgetShowing = clock.after(again.after, () => this.show(options, times - 1));
		const { advert } = this;
		if (!advert || (isNew && isShownLater)) return;
		const share = this.share && (options?.width || this.share);
		if (share === this.share) {
			this.appear(advert);
			return;
		}
		this.share = share;
		attempt("the banner's style", () => Object.assign(advert.style, this.style()));
		// The request made again finds this width, and shows the banner.
		if (comesAgain) return;
		this.forgetShowing();
		this.forgetShowing = clock.after(RESTYLE_TIME, () => this.appear(advert));
	}

	hide(options?: BannerOptions | null): void {
		this.isWanted = false;
		this.forgetShowing();
		if (options?.tryDestroy) {
			const isRenewed = this.advert || !this.plan.renewsOnlyItself;
			this.drop();
			if (isRenewed) this.prepare();
		} else if (this.advert) attempt("hiding the banner", () => this.advert?.hide());
		PlatformNotify.postNotice("BANNER_SHOW_HEIGHT", { height: 0 });
	}

	/** Moves the banner past the edge of the screen. */
	moveAside(): void {
		this.isAside = true;
		this.prepare();
		if (this.advert) this.advert.style.left = screenOf(this.plan.host).screenWidth + 1;
	}

	/** Moves it back into its place, or shows it. */
	moveBack(): void {
		this.isAside = false;
		if (this.advert && this.isWanted) this.place(this.advert);
		else this.show();
	}

	private async appear(advert: BannerAdvert): Promise<void> {
		const { tellsAtOnce, refused } = this.plan;
		const outcome = succeeds(() => advert.show());
		if (tellsAtOnce) this.tellHeight(advert);
		const isShown = await outcome;
		const said = isShown ? this.lines.shown : this.lines.refused;
		if (said) console.info(said);
		if (advert !== this.advert) return;
		if (!isShown) {
			if (refused) this.drop();
			if (refused === "renewed") this.prepare();
		} else if (!this.isWanted) attempt("hiding the banner", () => advert.hide());
		else if (!tellsAtOnce) this.tellHeight(advert);
	}

	private tellHeight(advert: BannerAdvert): void {
		const { height } = this.plan.tellsStyle ? advert.style : this.sizeOf(advert);
		const unit = designUnits(screenOf(this.plan.host));
		PlatformNotify.postNotice("BANNER_SHOW_HEIGHT", { height: height * unit });
	}

	private style(): HostStyle {
		const { host, height = 100, width = engine.view.width * (this.share ?? 1) } = this.plan;
		return hostStyle(screenOf(host), engine.view.width / 2, height / 2, width, height);
	}

	private sizeOf({ style }: BannerAdvert): Size {
		return this.plan.sizeOf?.(style, this.size) ?? style;
	}

	private resized(advert: BannerAdvert, size?: Size): void {
		const isFirst = !this.size;
		if (size) this.size = size;
		if (size && this.plan.writesSize) Object.assign(advert.style, { width: size.width, height: size.height });
		if (isFirst && this.plan.tellsFirstSize) this.tellHeight(advert);
		this.place(advert);
	}

	private place(advert: BannerAdvert): void {
		const { width, height } = this.sizeOf(advert);
		if (this.isAside || !width) return;
		const { style } = advert;
		const { screenWidth, screenHeight } = screenOf(this.plan.host);
		const left = (screenWidth - width) / 2;
		const top = screenHeight - height;
		const { measuresMargins } = this.plan;
		const isLeftOff = Math.abs(style.left - left) >= (measuresMargins ? TOLERANCE / 2 : TOLERANCE);
		const isTopOff = Math.abs(style.top - top) >= TOLERANCE;
		const isSetAnew = measuresMargins && (isLeftOff || isTopOff);
		if (isSetAnew || isLeftOff) style.left = left;
		if (isSetAnew || isTopOff) style.top = top;
	}

	private closedByPlayer(): void {
		console.info("banner 被关闭了，需要重新创建");
		this.advert = undefined;
		clock.after(RENEW_TIME, () => this.prepare());
	}

	private drop(): void {
		const { advert } = this;
		this.advert = undefined;
		if (advert) attempt("removing the banner", () => advert.destroy?.());
	}
}
