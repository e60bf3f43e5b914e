import type { InterstitialAdvert } from "../hosts/common";
import { attempt, succeeds } from "./attempt";

/** One host's full-screen advert between two levels. */
export interface InterstitialPlan {
	/** The advert unit; without one no advert is ever asked for. */
	unit: string;
	make(unit: string): InterstitialAdvert;
	/** Each advert can be shown only once. */
	isUsedUp?: boolean;
	/** The host can only show what has just been loaded. */
	showsWhenLoaded?: boolean;
}

/** Shows full-screen adverts; nobody waits for them. */
export class Interstitial {
	private advert: InterstitialAdvert | undefined;

	constructor(private readonly plan: InterstitialPlan) {
		this.prepare();
	}

	async show(): Promise<void> {
		const { isUsedUp, showsWhenLoaded } = this.plan;
		if (await this.showOnce()) return;
		if (!isUsedUp || showsWhenLoaded || !this.advert) return;
		this.renew();
		await this.showOnce();
	}

	private async showOnce(): Promise<boolean> {
		this.prepare();
		const { advert, plan } = this;
		if (!advert) return false;
		const isShown = await succeeds(() => (plan.showsWhenLoaded ? advert.load!() : advert.show()));
		if (!isShown) console.info("插屏广告展现失败了");
		return isShown;
	}

	private prepare(): void {
		const { plan } = this;
		if (!plan.unit || this.advert) return;
		this.advert = attempt("an interstitial", () => {
			const advert = plan.make(plan.unit);
			advert.onLoad?.(() => {
				console.info("插屏广告加载成功");
				if (plan.showsWhenLoaded) succeeds(() => advert.show());
			});
			advert.onError?.((error) => {
				console.info("插屏创建失败,", error);
				// The next request brings a new one: asking again at once could go on for ever.
				if (plan.isUsedUp && this.advert === advert) this.advert = undefined;
			});
			if (plan.isUsedUp) advert.onClose?.(() => this.renew());
			return advert;
		});
	}

	private renew(): void {
		const { advert } = this;
		this.advert = undefined;
		if (advert) attempt("removing the interstitial", () => advert.destroy?.());
		this.prepare();
	}
}
