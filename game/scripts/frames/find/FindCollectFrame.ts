import type { Node } from "../../../../engine";
import { GameApp } from "../../app/GameApp";
import type { LevelConfig } from "../../data/tables";
import { fitRing } from "../shared/ring";
import { FindSpotFrame } from "./FindSpotFrame";
import { PropStrip } from "./PropStrip";

/** Seconds from one thing that trembles to the next. */
const TREMBLE = 4;

/** Find a set of things in a picture: each is ringed, ticked off in the panel's list and flies into the strip. */
export class FindCollectFrame extends FindSpotFrame {
	/** The path of an item's picture in the level's bundle, without its number. */
	protected iconPath = "props/f";
	/** The hint that each spot ticks off, by the spot's place; none: its own number. */
	protected hints: readonly number[] | null = null;
	protected override winDelay = 2.5;
	protected override readonly lastFind: number = 1.1;
	protected strip!: PropStrip;
	/** How many things have trembled. */
	private trembled = 0;

	override onLoad(): void {
		super.onLoad();
		this.registerEvent();
		this.initTouchBoard();
		this.strip = new PropStrip(this.node, { icons: this.iconPath });
		this.strip.load(() => this.showUI());
	}

	override init(levelConfig: LevelConfig): void {
		this.levelConfig = levelConfig;
	}

	/** Spots stay as they are: in plain sight, or brought out by the level. */
	override initTouchBoard(): void {
		for (const spot of this.spots) this.nameSpot(spot);
		this.point = this.spots.length;
	}

	override showUI(): void {
		GameApp.uiManager?.addLayer(this.levelConfig, this, this.countedSpots());
		this.state = 1;
		this.every(TREMBLE, this.tremble);
	}

	/** What is still to be found and lies there for everybody to see. */
	protected get inSight(): readonly Node[] {
		return this.spots.filter((spot) => spot.active && !this.blackDict.get(spot.name));
	}

	/** Only hidden things are left, and the player is stuck: what brings them out shows that it is loose, one after the other. */
	private readonly tremble = () => {
		if (this.state === 0 || this.finger.isBusy || this.inSight.length || !this.vainMoves.isStuck) return;
		const loose = this.reveals().filter(
			({ name, endings, when }) =>
				endings.length &&
				!this.blackDict.get(name) &&
				this.nodeDict.get(name)?.inPlay &&
				(when?.(this.finger) ?? true),
		);
		if (loose.length) this.finger.showLoose(loose[this.trembled++ % loose.length].name);
	};

	override onFindAnswer(spot: Node): void {
		GameApp.audioManager.playEffect("yes");
		this.blackDict.set(spot.name, true);
		this.reportFind(this.spotNumber(spot));
		this.showGetProp(spot);
		this.showQuan(spot);
		this.countFind();
	}

	/** Ticks the find off in the panel's list. */
	protected reportFind(spot: number): void {
		GameApp.eventManager.emit("updateTipsArray", this.hints?.[spot - 1] ?? spot);
	}

	/** Sends the spot's item into the strip. */
	showGetProp(spot: Node): void {
		this.strip.collect(spot, this.spotNumber(spot) - 1);
	}

	protected override fitRing(circle: Node, node: Node): void {
		fitRing(circle, node);
	}
}
