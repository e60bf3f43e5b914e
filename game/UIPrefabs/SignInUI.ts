import { type Node, tween } from "../../engine";
import { GameApp } from "../scripts/app/GameApp";
import { offerAdvertPlaces } from "../scripts/screens/advertPlaces";
import { Popup } from "../scripts/screens/Popup";
import { openWeek, type SignInWeek, storeWeek } from "../scripts/screens/signDays";
import { watchVideo } from "../scripts/screens/watchVideo";
import { AcquisitionUI } from "./AcquisitionUI";
import { giveReward } from "./rewards";
import { signItem } from "./signItem";

/** Seven days with a reward each, to be taken plainly or, after a video, three times over. */
export class SignInUI extends Popup {
	/** Its children are the seven days. */
	signParentNode!: Node;
	/** Holds both claim buttons. */
	getBtn!: Node;
	/** "已领取" */
	alreadyReceivedBtn!: Node;
	private week!: SignInWeek;

	override onLoad(): void {
		super.onLoad();
		this.week = openWeek();
		this.updateSignInItem();
	}

	/** It comes in larger than it is, veil and all. */
	protected override bounceIn(): void {
		tween(this.node).to(0.1, { scale: 1.2 }).to(0.1, { scale: 1 }).start();
	}

	override start(): void {
		offerAdvertPlaces(this, "msg_ad5", [this.closeBtn], [this.getBtn.child("btn2"), 15]);
	}

	updateSignInItem(): void {
		const { days, today } = this.week;
		const rows = this.signParentNode.descendants().flatMap((node) => node.getAll(signItem));
		for (const [i, row] of rows.entries()) row.initItem(days[i]);
		const isClaimed = days[today.day - 1].claimed;
		this.getBtn.active = !isClaimed;
		this.alreadyReceivedBtn.active = isClaimed;
	}

	/** "签到领取" */
	receive(): void {
		this.click();
		this.claimReward(false);
	}

	/** "三倍领取" */
	tripleReceive(): void {
		watchVideo(() => this.claimReward(true), undefined, "Video ad did not complete: ");
	}

	/** Takes the reward of the day for which the popup stands. */
	claimReward(isTripled: boolean): void {
		const { day } = this.week.today;
		if (this.week.days[day - 1].claimed) return;
		// A video may end after this popup was closed, and the day's reward taken in another one.
		const { days, today } = openWeek();
		const entry = days[today.day - 1];
		if (entry.claimed || today.day !== day) return;
		// The day has begun when the popup was opened: who takes its reward after midnight loses no day by that.
		this.week = { days, today: this.week.today };
		entry.claimed = true;
		storeWeek(this.week);
		const amount = entry.itemCount * (isTripled ? 3 : 1);
		// The player has the reward even if the popup that shows it doesn't come.
		giveReward(entry.itemType, amount);
		GameApp.uiManager?.showPopup(
			"AcquisitionUI",
			(popup) => popup.get(AcquisitionUI)?.init(entry.itemType, amount),
			false,
		);
		if (this.valid) this.updateSignInItem();
	}
}
