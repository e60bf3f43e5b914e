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

/** One host's banner. */
export interface BannerPlan {
	/** The advert unit; without one no banner is ever asked for. */
	unit: string;
	host: { getSystemInfoSync(): SystemInfo };
	make(unit: string, style: HostStyle): BannerAdvert;
	/** The part of the view's width that it takes. */
	share?: number;
	/** In design units. */
	height?: number;
}

/** A banner at the bottom of the screen, in the middle. */
export class Banner {
	private advert: BannerAdvert | undefined;
	private share: number;
	/** In the host's units, as the host has reported it. */
	private size: Size | undefined;
	private isWanted = false;
	private isAside = false;
	private forgetShowing = () => {};

	constructor(private readonly plan: BannerPlan) {
		this.share = plan.share ?? 1;
	}

	/** Has the advert made, so that it can be shown at once. */
	prepare(): this {
		const { plan } = this;
		if (!plan.unit || this.advert) return this;
		this.advert = attempt("a banner", () => {
			const advert = plan.make(plan.unit, this.style());
			const resized = (size?: Size) => this.place(size);
			advert.onResize?.(resized);
			advert.onSize?.(resized);
			advert.onLoad?.(() => console.info("banner 广告加载成功"));
			advert.onError?.((error) => console.info("banner 加载失败", error));
			advert.onClose?.(() => this.closedByPlayer());
			return advert;
		});
		return this;
	}

	show(options?: BannerOptions): void {
		const { advert } = this.prepare();
		if (!advert) return;
		this.isWanted = true;
		this.forgetShowing();
		const share = options?.width || this.share;
		if (share === this.share) {
			this.appear(advert);
			return;
		}
		this.share = share;
		attempt("the banner's style", () => Object.assign(advert.style, this.style()));
		this.forgetShowing = clock.after(RESTYLE_TIME, () => this.appear(advert));
	}

	hide(options?: BannerOptions): void {
		this.isWanted = false;
		this.forgetShowing();
		if (options?.tryDestroy) {
			this.drop();
			this.prepare();
		} else if (this.advert) attempt("hiding the banner", () => this.advert?.hide());
		PlatformNotify.postNotice("BANNER_SHOW_HEIGHT", { height: 0 });
	}

	/** Moves the banner past the edge of the screen. */
	moveAside(): void {
		this.isAside = true;
		const { advert } = this.prepare();
		if (advert) advert.style.left = screenOf(this.plan.host).screenWidth + 1;
	}

	/** Moves it back into its place, or shows it. */
	moveBack(): void {
		this.isAside = false;
		if (this.advert && this.isWanted) this.place();
		else this.show();
	}

	private async appear(advert: BannerAdvert): Promise<void> {
		const isShown = await succeeds(() => advert.show());
		if (advert !== this.advert) return;
		if (!isShown) this.drop();
		else if (!this.isWanted) attempt("hiding the banner", () => advert.hide());
		else {
			const height = this.sizeOf(advert).height * designUnits(screenOf(this.plan.host));
			PlatformNotify.postNotice("BANNER_SHOW_HEIGHT", { height });
		}
	}

	private style(): HostStyle {
		const { host, height = 100 } = this.plan;
		const { width } = engine.view;
		return hostStyle(screenOf(host), width / 2, height / 2, width * this.share, height);
	}

	private sizeOf({ style }: BannerAdvert): Size {
		return this.size ?? { width: style.realWidth ?? style.width, height: style.realHeight ?? style.height };
	}

	private place(size?: Size): void {
		if (size) this.size = size;
		const { advert } = this;
		if (!advert || this.isAside) return;
		const { style } = advert;
		const { width, height } = this.sizeOf(advert);
		const { screenWidth, screenHeight } = screenOf(this.plan.host);
		const left = (screenWidth - width) / 2;
		const top = screenHeight - height;
		if (Math.abs(style.left - left) >= TOLERANCE) style.left = left;
		if (Math.abs(style.top - top) >= TOLERANCE) style.top = top;
	}

	private closedByPlayer(): void {
		this.advert = undefined;
		this.size = undefined;
		clock.after(RENEW_TIME, () => this.prepare());
	}

	private drop(): void {
		const { advert } = this;
		this.advert = undefined;
		this.size = undefined;
		if (advert) attempt("removing the banner", () => advert.destroy?.());
	}
}
