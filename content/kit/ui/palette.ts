/** The colours of the interface. */
export const ui = {
	/** Text on light ground. */
	text: "#7a4a21",
	/** Headings. */
	heading: "#a8561f",
	/** Numbers and what calls for attention. */
	accent: "#c23c00",
	orange: "#ff7a3d",
	amber: "#ffb142",
	/** Rims of light things. */
	rim: "#f2a65a",
	cream: "#fff3df",
	/** What trays and buttons lie on, and the edges of that. */
	wood: "#d0894a",
	woodEdge: "#8f5526",
	white: "#ffffff",
	/** Shadow under a raised thing, drawn half clear. */
	shadow: "#8a5a2b",
	green: "#14cc70",
	red: "#ff5240",
	grey: "#d9cfc3",
	greyText: "#a39686",
	rays: ["#ffdca6", "#ffe9c8"],
	/** Cheerful grounds, for neighbours that should differ. */
	cards: ["#ffd6df", "#d0e8ff", "#d9f4cf", "#ffe9b5", "#e6dbfa", "#ffdcc4"],
	/** Lies over the scene of a level that is still closed. */
	closed: "#8b7a84",
} as const;
