import type { InterstitialAdvert } from "../hosts/common";
import { PlatformJudge } from "../PlatformJudge";
import { attempt, succeeds } from "./attempt";

/** One host's full-screen advert between two levels. */
export interface InterstitialPlan {
	/** The advert unit; without one no advert is ever asked for. */
	unit: string;
	make(unit: string): InterstitialAdvert;
	/** Each advert can be shown only once: another one takes its place. */
	isUsedUp?: boolean;
	/** Hears why the host has refused to show one, once its successor has been asked for. */
	refused?(error: unknown): void;
	/** The host can only show what has just been loaded. */
	showsWhenLoaded?: boolean;
	/** What the console says of it. */
	lines?: Partial<typeof LINES>;
}

/** What the console says, unless a host's plan says otherwise; nothing where the text is empty. */
const LINES = { failed: "插屏创建失败,", refused: "插屏广告展现失败了", shown: "", closed: "" };

/** Shows full-screen adverts; nobody waits for them. */
export class Interstitial {
	private advert: InterstitialAdvert | undefined;

	constructor(private readonly plan: InterstitialPlan) {}

	private get lines(): typeof LINES {
		return { ...LINES, ...this.plan.lines };
	}

	/** Has the advert made; one that stands in for a failed one is not replaced when it fails, too. */
	prepare(standsIn = false): void {
		const { plan } = this;
		if (this.advert) return;
		if (!plan.unit) {
			const name = PlatformJudge.getPlatformName();
			console.info(`PlatformConfig.${name}.interstitialId 为空。跳过创建插屏广告`);
			return;
		}
		this.advert = attempt("an interstitial", () => {
			const advert = plan.make(plan.unit);
			advert.onLoad?.(() => {
				console.info("插屏广告加载成功");
				if (plan.showsWhenLoaded) succeeds(() => advert.show());
			});
			advert.onError?.((error) => {
				console.info(this.lines.failed, error);
				if (!plan.isUsedUp || standsIn || this.advert !== advert) return;
				this.advert = undefined;
				this.prepare(true);
			});
			if (plan.isUsedUp)
				advert.onClose?.(() => {
					this.renew();
					if (this.lines.closed) console.info(this.lines.closed);
				});
			return advert;
		});
	}

	show(): void {
		this.prepare();
		this.ask((error) => {
			if (!this.plan.isUsedUp) return;
			this.renew();
			this.ask();
			this.plan.refused?.(error);
		});
	}

	private async ask(refused?: (error: unknown) => void): Promise<void> {
		const { advert, plan, lines } = this;
		if (!advert) return;
		await succeeds(
			async () => {
				const result = await (plan.showsWhenLoaded ? advert.load!() : advert.show());
				if (lines.shown) console.info(lines.shown, result);
			},
			(error) => {
				console.error(lines.refused, error);
				refused?.(error);
			},
		);
	}

	private renew(): void {
		const { advert } = this;
		this.advert = undefined;
		if (advert) attempt("removing the interstitial", () => advert.destroy?.());
		this.prepare();
	}
}
