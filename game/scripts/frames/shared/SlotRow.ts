import { copyNode, Label, type Node, type Picture, ScrollView, Sprite, tween } from "../../../../engine";

/**
 * A row of slots that scrolls sideways: "propScrollView" with the list "propList", and the template "prop". A second row
 * of a level is "propScrollView2".
 */
export class SlotRow {
	protected readonly view: Node | null;
	protected readonly list: Node | null;
	private readonly template: Node | null;

	constructor(level: Node, number?: 2) {
		const find = (name: string, within: Node | null = level) =>
			within?.descendants().find((node) => node.name === name) ?? null;
		this.view = find(`propScrollView${number ?? ""}`);
		this.list = find("propList", this.view);
		this.template = find("prop");
	}

	protected get scroll(): ScrollView | null {
		return this.view?.get(ScrollView) ?? null;
	}

	/** Builds so many empty slots and fades the row in. */
	protected build(count: number): Node[] {
		const { view, list, template } = this;
		if (!view || !list || !template) return [];
		const slots = Array.from({ length: count }, (_, i) => {
			const slot = copyNode(template);
			slot.name = `prop${i}`;
			slot.y = 0;
			slot.active = true;
			list.addChild(slot, i);
			fillSlot(slot, null, "");
			return slot;
		});
		view.opacity = 0;
		view.active = true;
		tween(view).to(0.25, { opacity: 255 }).start();
		return slots;
	}
}

/** Shows a thing in a slot, with what stands under it. */
export function fillSlot(slot: Node, picture: Picture | null, name: string): void {
	const icon = slot.child("icon")?.get(Sprite);
	if (icon) icon.picture = picture;
	const label = slot.child("name")?.get(Label);
	if (label) label.text = name;
}
