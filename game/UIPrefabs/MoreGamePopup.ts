import { instantiate, Label, type Node, type NodeSpec } from "../../engine";
import { GameApp } from "../scripts/app/GameApp";
import { offerAdvertPlaces } from "../scripts/screens/advertPlaces";
import { addMoreGameStates } from "../scripts/screens/moreGameStates";
import { Popup } from "../scripts/screens/Popup";
import { watchVideo } from "../scripts/screens/watchVideo";
import { MoreGameItem } from "./MoreGameItem";

/** Payments that open all extra levels. */
const ALL = 3;

/** The extra levels, which have locks of their own. */
export class MoreGamePopup extends Popup {
	/** Payments toward all levels in this run. It is never set back: from the third on, each one opens all. */
	static videoCount = 0;

	levelItem!: NodeSpec;
	/** Holds the rows. */
	scrollView!: Node;
	/** Its child "text" carries the label. */
	unlockAllBtn!: Node;
	private rows: MoreGameItem[] = [];

	override onLoad(): void {
		super.onLoad();
		const { dataManager } = GameApp;
		const { levelList, moreLevelGroup } = dataManager;
		const levels = levelList.length
			? dataManager.getLevelConfigByType2(levelList, moreLevelGroup)
			: dataManager.getLevelConfigByType(moreLevelGroup);
		addMoreGameStates(levels);
		for (const level of levels) {
			const node = instantiate(this.levelItem);
			this.scrollView.addChild(node);
			const row = node.get(MoreGameItem);
			row?.init(level, this);
			if (row) this.rows.push(row);
		}
		this.showUnlockAllBtn();
	}

	override start(): void {
		offerAdvertPlaces(this, "msg_ad6", [this.closeBtn], [this.unlockAllBtn, 15]);
	}

	hideView(): void {
		this.close();
	}

	/** Takes a ticket or, when there is none, a video. */
	pay(paid: () => void, watched?: () => void): void {
		this.click();
		const { dataManager } = GameApp;
		if (dataManager.configVo.lockCount > 0) {
			dataManager.updateLockCount(-1);
			paid();
		} else
			watchVideo(() => {
				watched?.();
				paid();
			});
	}

	unlockAll(): void {
		this.pay(() => this.unlock());
	}

	/** A payment toward all levels. */
	unlock(): void {
		const count = ++MoreGamePopup.videoCount;
		const label = this.unlockAllBtn.child("text")?.get(Label);
		if (label) label.text = `全部解锁(${count}/${ALL})`;
		if (count < ALL) return;
		for (const row of this.rows) row.unlock();
	}

	/** The button is there while a level is locked. */
	showUnlockAllBtn(): void {
		this.unlockAllBtn.active = this.rows.some(({ levelState }) => levelState === 0);
	}
}
