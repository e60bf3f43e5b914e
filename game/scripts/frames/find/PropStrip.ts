import { Node, type Picture, Sprite, tween } from "../../../../engine";
import { GameApp } from "../../app/GameApp";
import { PointConvert } from "../../utils/PointConvert";
import { fillSlot, SlotRow } from "../shared/SlotRow";

/** A row of a level's "propConfig": what the strip writes under a collected item. */
export interface PropConfigRow {
	name: string;
	/** The line that is said when the item is found, in levels that talk about their finds. */
	taici?: string;
}

/** How a level pictures its items. */
export interface PropForm {
	/** The path of a picture in the level's bundle, without its number. */
	icons: string;
	/** The number of the first item's picture. */
	firstIcon: number;
	/** Whether an item's name stands under it. */
	named: boolean;
}

const STANDARD: PropForm = { icons: "props/", firstIcon: 1, named: true };

/** How far from the middle a slot may lie and still be in sight. */
const IN_SIGHT = 360;
/** From so many items on, the strip moves to each new one. */
const FULL = 5;

/** How large a found thing is shown in the middle; its halo reaches hardly farther. */
const [SHOWN, HALO] = [2, 0.7];

/**
 * The strip of collected items: a found thing is shown large in the middle of the screen, and lies down in the next free
 * slot.
 */
export class PropStrip extends SlotRow {
	/** What can be collected, as the level's table has it. */
	propConfig: PropConfigRow[] = [];
	/** The slots taken so far: the next free one. It only rises. */
	propIndex = 0;

	private readonly form: PropForm;

	constructor(
		private readonly level: Node,
		form: Partial<PropForm> = {},
	) {
		super(level);
		this.form = { ...STANDARD, ...form };
	}

	/** Brings the level's items and shows their empty slots. A level whose items cannot be had plays on without. */
	load(done: () => void): void {
		GameApp.assetsManager.loadPropJsonsByLevelName<PropConfigRow>(this.level.name, "propConfig", (rows) => {
			if (!this.level.valid) return;
			this.showPropList(rows ?? []);
			done();
		});
	}

	/** Builds an empty slot for each row and fades the strip in. */
	showPropList(rows: PropConfigRow[]): void {
		this.propConfig = rows;
		this.build(rows.length);
	}

	/** Sends an item, by its row, from where it was found into the next free slot; `done` is called when it lies there. */
	collect(from: Node, row: number, done?: () => void): void {
		const { icons, firstIcon, named } = this.form;
		const name = (named && this.propConfig[row]?.name) || "";
		GameApp.assetsManager.loadSpriteFrame2(this.level.name, `${icons}${row + firstIcon}`, (found) => {
			if (!this.level.valid) return;
			const picture = found ?? null;
			const slot = this.list?.children[this.propIndex];
			if (!slot) {
				done?.();
				return;
			}
			const arrive = () => {
				fillSlot(slot, picture, name);
				this.scroll?.stopGlide();
				if (this.propIndex > FULL) this.scrollTo(slot);
				this.pulse(slot, done);
			};
			this.showGetAndFly(from, slot, picture, arrive, () => this.scrollTo(slot));
			this.propIndex++;
		});
	}

	/** The flight itself; `far` is called before it when the slot is out of sight. */
	showGetAndFly(
		from: Node,
		slot: Node,
		picture: Picture | null,
		arrive?: () => void,
		far?: () => void,
	): void {
		const flying = new Node("flying");
		flying.scale = 0;
		flying.position = PointConvert.convetOtherNodeSpaceAR(from, this.level);
		this.level.addChild(flying);
		GameApp.pool.getPool("light", (light) => {
			if (!flying.valid) {
				GameApp.pool.putNode(light);
				return;
			}
			flying.addChild(light);
			light.scale = HALO;
			tween(light)
				.forever(tween().by(1, { angle: 360 }))
				.start();
			const icon = new Node("icon");
			flying.addChild(icon);
			icon.add(Sprite).picture = picture;
			const place = () => PointConvert.convetOtherNodeSpaceAR(slot, this.level);
			let target = place();
			if (far && Math.abs(target.x) > IN_SIGHT) {
				far();
				target = place();
			}
			tween(flying)
				.to(0.25, { x: 0, y: 0, scale: SHOWN })
				.wait(0.5)
				.to(0.25, { ...target, scale: 0 })
				.call(() => {
					flying.destroy();
					arrive?.();
				})
				.start();
		});
	}

	private scrollTo(slot: Node): void {
		if (!this.list) return;
		const share = slot.x / this.list.width;
		this.scroll?.scrollTo(share < 0.5 ? share - 0.05 : share + 0.05, 0);
	}

	private pulse(slot: Node, done?: () => void): void {
		const icon = slot.child("icon");
		if (!icon || !this.scroll) {
			done?.();
			return;
		}
		tween(icon)
			.to(0.25, { scale: 1.2 })
			.to(0.25, { scale: 1 })
			.call(() => done?.())
			.start();
	}
}
