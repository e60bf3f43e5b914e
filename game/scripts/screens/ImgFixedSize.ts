import { Component } from "../../../engine";

/** Scales its node so that the longer side measures so much, whatever picture the node shows. */
export class ImgFixedSize extends Component {
	private side = 1;

	get fixedSize(): number {
		return this.side;
	}
	set fixedSize(side: number) {
		this.side = side;
		this.fit();
	}

	override onLoad(): void {
		this.fit();
	}

	/** Nobody tells of a new picture. */
	override update(): void {
		this.fit();
	}

	private fit(): void {
		const longer = Math.max(this.node?.width ?? 0, this.node?.height ?? 0);
		if (longer > 0 && this.node.scale !== this.side / longer) this.node.scale = this.side / longer;
	}
}
