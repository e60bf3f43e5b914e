import {
	Align,
	AudioSource,
	Button,
	call,
	Drawing,
	EditBox,
	KeyframeClips,
	Label,
	Layout,
	Mask,
	type NodeSpec,
	PageView,
	type Picture,
	ProgressBar,
	RichText,
	ref,
	refTo,
	ScrollView,
	Slider,
	Sprite,
	Toggle,
	ToggleGroup,
	use,
} from "../../engine";
import { doll, skeleton, wave } from "../kit/figures";
import { icon } from "../kit/icons";
import { livingRoom } from "../kit/places";
import { effect } from "../kit/sounds";
import { card, pill, progressFill, progressTrack, roundButton, sliderKnob, tick, ui } from "../kit/ui";
import { figure, group, Thing, thing } from "../scene/thing";
import { Notebook } from "./Notebook";

const BROWN = 0x7a4a21;

/** A text in a rectangle of its own. */
const text = (name: string, words: string, width: number, height: number, size = 30): Thing =>
	new Thing(name).size(width, height).tinted(BROWN).with(Label, { text: words, size });

const button = (name: string, what: Picture, words: string, x: number, y: number): Thing =>
	thing(name, what)
		.at(x, y)
		.with(Button, { handlers: [call("", Notebook, "pressed", name)] })
		.holding(text("text", words, what.width, what.height, 34).tinted(0xffffff).at(0, 4));

const toggle = (name: string, x: number): Thing => {
	const mark = thing("mark", tick(44)).hidden();
	return thing(name, roundButton(64))
		.at(x, 0)
		.with(Toggle, { mark: ref(mark), handlers: [call("", Notebook, "chose")] })
		.holding(mark);
};

/** Pictures: whole, tinted, without colours, a part, a cut-out, mirrored, seen through. */
function pictures(): Thing {
	const cat = icon("cat", 90);
	const cutOut: Picture = { name: "ear", width: 45, height: 45, cut: { from: cat, x: 0, y: 0 } };
	return group(
		"pictures",
		thing("whole", cat).at(-300, 0),
		thing("tinted", cat).tinted(0xff9a5a).at(-200, 0),
		thing("gray").size(90, 90).with(Sprite, { picture: cat, gray: true }).at(-100, 0),
		thing("part")
			.size(90, 90)
			.with(Sprite, { picture: cat, fill: { start: 0.25, amount: 0.5 } })
			.at(0, 0),
		thing("cut out", cutOut).at(90, 0),
		thing("mirrored", cat).mirrored().at(180, 0),
		thing("faded", cat).faded(110).turned(20).at(290, 0),
	).at(0, 575);
}

function texts(): Thing {
	return group(
		"texts",
		text("plain", "标签 Label 123", 300, 50).at(-190, 20),
		new Thing("outlined")
			.size(300, 50)
			.at(-190, -40)
			.tinted(0xffffff)
			.with(Label, { text: "描边的字", size: 44, outline: { color: 0xff5a00, width: 5 } }),
		new Thing("rich").size(340, 110).at(170, -10).tinted(BROWN).with(RichText, {
			text: "还剩<color=#ff5a00>3</color>个，<color=#2a9d4a>绿色</c>的字会自己换行，不会跑出去。",
			size: 30,
			wrap: true,
			align: "left",
		}),
	).at(0, 470);
}

function listsAndMasks(): Thing {
	const food = [
		"pizza",
		"dango",
		"tangerine",
		"moon-cake",
		"cooked-rice",
		"peanuts",
		"basket",
		"teapot",
	] as const;
	const list = new Thing("list")
		.anchor(0, 0.5)
		.size(100, 100)
		.with(Layout, { kind: "row", spacingX: 12, grow: true })
		.holding(food.map((name) => thing(name, icon(name, 84))));
	const scroller = group("scroller", list.at(-160, 0))
		.size(320, 100)
		.with(Mask)
		.with(ScrollView, { content: ref(list), vertical: false });
	const pages = new Thing("pages").holding(
		["一", "二", "三"].map((name) =>
			thing(`page ${name}`, card(280, 120)).holding(text("text", `第${name}页`, 200, 50, 36)),
		),
	);
	const pager = group("pager", pages)
		.size(300, 120)
		.with(Mask)
		.with(PageView, { content: ref(pages) });
	const holes = thing("holes", icon("sunflower", 120)).with(Mask, {
		circles: [
			{ x: -25, y: 20, radius: 30 },
			{ x: 25, y: -20, radius: 30 },
		],
	});
	return group("lists", scroller.at(-190, 0), pager.at(130, 0), holes.at(320, 0)).at(0, 330);
}

function controls(): Thing {
	const fill = thing("fill", progressFill());
	const knob = thing("knob", sliderKnob());
	const slider = thing("slider", progressTrack())
		.with(Slider, { handle: ref(knob), value: 0.4, handlers: [call("", Notebook, "slid")] })
		.holding(fill, knob);
	const bar = thing("fill", progressFill());
	const progress = thing("progress", progressTrack())
		.holding(bar)
		.with(ProgressBar, { bar: ref(bar, Sprite), progress: 0.65 });
	const typed = new Thing("typed").size(300, 60).tinted(BROWN).with(Label, { size: 32 });
	const field = thing("field", card(340, 90))
		.holding(typed)
		.with(EditBox, {
			label: ref(typed, Label),
			placeholder: "写点什么",
			changeHandlers: [call("", Notebook, "typed")],
		});
	return group(
		"controls",
		slider.at(-185, 60),
		progress.at(185, 60),
		field.at(-185, -30),
		group("choice", toggle("甲", -90), toggle("乙", 0), toggle("丙", 90)).with(ToggleGroup).at(185, -30),
	).at(0, 165);
}

/** Draws a star and a triangle. */
class Star extends Drawing {
	override onLoad(): void {
		this.color = 0xff5a00;
		this.lineWidth = 8;
		for (let i = 0; i <= 5; i++) {
			const angle = Math.PI / 2 + i * Math.PI * 0.8;
			this[i ? "lineTo" : "moveTo"](55 * Math.cos(angle), 55 * Math.sin(angle));
		}
		this.stroke();
		this.color = 0x2a9d4a;
		this.moveTo(70, -50);
		this.lineTo(130, -50);
		this.lineTo(100, 10);
		this.lineTo(70, -50);
		this.stroke();
	}
}

const note = text("note", "按一按，拖一拖", 500, 60, 36);
const bell = use(AudioSource, { clip: effect("bell") });
const swinging = thing("swinging", icon("bell", 90)).with(KeyframeClips, {
	clips: [
		{
			name: "swing",
			length: 1,
			loop: true,
			frames: [
				{ time: 0, angle: -20 },
				{ time: 0.5, angle: 20 },
				{ time: 1, angle: -20 },
			],
		},
	],
	defaultClip: "swing",
});

/** A scene with everything that the engine can show: for the eye, and for the tests of the drawing side. */
export const demo: NodeSpec = new Thing("Demo")
	.fillsScreen()
	.with(Notebook, {
		line: ref(note, Label),
		bar: ref("slider/fill", Sprite),
		sound: refTo(bell),
		swing: ref(swinging, KeyframeClips),
	})
	.carrying(bell)
	.holding(
		thing("room", livingRoom()),
		thing("veil", card(740, 620, { ground: ui.white }))
			.faded(235)
			.at(0, 360),
		pictures(),
		texts(),
		listsAndMasks(),
		controls(),
		figure("woman", skeleton("woman", doll("woman", { top: "pink", clothes: "frock" }), { wave }), "wave").at(
			-230,
			-420,
		),
		figure("man", skeleton("man", doll("man", { top: "blue" }), { wave }), "wave").at(0, -420),
		swinging.at(170, -130),
		new Thing("star").with(Star).at(225, -280),
		button("按钮", pill(240, 96), "按钮", 220, -420),
		note.at(0, -520),
		new Thing("corner")
			.size(90, 90)
			.with(Sprite, { picture: icon("sunflower", 90) })
			.with(Align, { right: 10, bottom: 10 }),
	);
