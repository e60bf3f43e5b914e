import { copyNode, Label, Node, type Picture, ScrollView, Sprite, tween } from "../../../engine";
import { GameApp } from "../app/GameApp";
import { PointConvert } from "../utils/PointConvert";

/** A row of a level's "propConfig": what the strip writes under a collected item. */
export interface PropConfigRow {
	name: string;
}

/** How far from the middle a slot may lie and still be in sight. */
const IN_SIGHT = 360;

/** The strip of collected items: a found thing flies to the middle of the screen and into the next free slot. */
export class PropStrip {
	propConfig: PropConfigRow[] = [];
	/** The slots taken so far: the next free one. It only rises. */
	propIndex = 0;

	private readonly view: Node | null;
	private readonly list: Node | null;
	private readonly template: Node | null;

	constructor(private readonly level: Node) {
		const find = (name: string) => level.descendants().find((node) => node.name === name) ?? null;
		this.view = find("propScrollView");
		this.list = find("propList");
		this.template = find("prop");
	}

	/** Builds an empty slot for each row and fades the strip in. */
	showPropList(rows: PropConfigRow[]): void {
		this.propConfig = rows;
		if (!this.view || !this.list || !this.template) return;
		for (const [i] of rows.entries()) {
			const slot = copyNode(this.template);
			slot.name = `prop${i}`;
			slot.y = 0;
			slot.active = true;
			this.list.addChild(slot, i);
			fill(slot, null, "");
		}
		this.view.opacity = 0;
		this.view.active = true;
		tween(this.view).to(0.25, { opacity: 255 }).start();
	}

	/** Sends the thing found at a node into the next free slot, with its picture and the text of its row. */
	collect(from: Node, picturePath: string, row: number | null, done?: () => void): void {
		const name = row === null ? "" : (this.propConfig[row]?.name ?? "");
		GameApp.assetsManager.loadSpriteFrame2(this.level.name, picturePath, (picture) => {
			const slot = this.list?.children[this.propIndex];
			if (!slot) return;
			this.showGetAndFly(
				from,
				slot,
				picture ?? null,
				() => {
					fill(slot, picture ?? null, name);
					if (this.propIndex > 5) this.scrollTo(slot);
					this.pulse(slot, done);
				},
				() => this.scrollTo(slot),
			);
			this.propIndex++;
		});
	}

	/** The flight itself; `far` is called before it when the slot is out of sight. */
	showGetAndFly(from: Node, slot: Node, picture: Picture | null, arrive?: () => void, far?: () => void): void {
		const flying = new Node("flying");
		flying.scale = 0;
		flying.position = PointConvert.convetOtherNodeSpaceAR(from, this.level);
		this.level.addChild(flying);
		GameApp.pool.getPool("light", (light) => {
			flying.addChild(light);
			tween(light).forever(tween().by(1, { angle: 360 })).start();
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
				.to(0.25, { x: 0, y: 0, scale: 2 })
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
		const view = this.view?.get(ScrollView);
		if (!view || !this.list) return;
		view.stopGlide();
		const share = slot.x / this.list.width;
		view.scrollTo(share < 0.5 ? share - 0.05 : share + 0.05, 0, 0);
	}

	private pulse(slot: Node, done?: () => void): void {
		const icon = slot.child("icon");
		if (!icon || !this.view?.get(ScrollView)) {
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

function fill(slot: Node, picture: Picture | null, name: string): void {
	const icon = slot.child("icon")?.get(Sprite);
	if (icon) icon.picture = picture;
	const label = slot.child("name")?.get(Label);
	if (label) label.text = name;
}
