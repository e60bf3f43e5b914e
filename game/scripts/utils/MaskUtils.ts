import { Blocker, Node, TOP_Z } from "../../../engine";

/** Closes the input of the open level: a sheet above everything in it that takes all touches. */
export class MaskUtils {
	static Instance: MaskUtils | null = null;
	/** The sheet of the level that was opened last. */
	MaskNode: Node | null = null;
	private isKeptClosed = false;

	static getInstance(): MaskUtils {
		MaskUtils.Instance ??= new MaskUtils();
		return MaskUtils.Instance;
	}

	/** Lays a new sheet over a level, and gives it. It is shown until somebody hides it, through the shared instance. */
	CreateMask(parent: Node): Node {
		MaskUtils.Instance = this;
		this.isKeptClosed = false;
		this.MaskNode = new Node("Mask", 750, 969);
		this.MaskNode.add(Blocker);
		parent.addChild(this.MaskNode, TOP_Z);
		return this.MaskNode;
	}

	/** Whether the input is closed. */
	get isShown(): boolean {
		return !!this.MaskNode?.valid && this.MaskNode.active;
	}

	/** Closes the input. */
	ShowMask(): void {
		if (this.MaskNode) this.MaskNode.active = true;
	}

	/** Opens the input. */
	HideMask(): void {
		if (this.MaskNode && !this.isKeptClosed) this.MaskNode.active = false;
	}

	/** Closes the input of a level that is decided, so that no late animation opens it; or opens it again. */
	keepClosed(closed: boolean): void {
		this.isKeptClosed = closed;
		if (closed) this.ShowMask();
		else this.HideMask();
	}
}
