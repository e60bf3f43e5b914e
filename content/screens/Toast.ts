import { Label, ref } from "../../engine";
import { Toast } from "../../game/scripts/screens/Toast";
import { toast } from "../kit/ui";
import { Thing, thing } from "../scene/thing";
import { text } from "./parts";

const msg = text("msg", "", { width: 600, height: 80, size: 34, wrap: true, color: "#ffffff" });

export default new Thing("Toast")
	.size(660, 104)
	.with(Toast, { msglab: ref(msg, Label) })
	.holding(thing("bg", toast(660, 96)), msg);
